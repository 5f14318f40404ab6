using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>A curious hand: presses, holds, drags and scrolls whatever is there, and goes back now and then.</summary>
sealed class LookAround(Person person, Random random) : Errand(person)
{
    const int Moves = 60;

    public override void Do()
    {
        for (int i = 0; i < Moves; i++) Move();
    }

    void Move()
    {
        switch (random.Next(10))
        {
            case 0: person.Leave(); break;
            case 1: person.Drag(SomePoint(), SomePoint()); break;
            case 2: person.Hold(SomePoint()); break;
            default: person.Press(SomeButton()); break;
        }
    }

    Vector2 SomePoint() => new Vector2(random.NextSingle(), random.NextSingle()) * Stage.Size;

    /// <summary>Red ones do what can't be undone.</summary>
    Button? SomeButton()
    {
        Button[] buttons = [.. person.eyes.See<Button>().Where(button => button.Look != Theme.RedButton && person.eyes.MayPress(button))];
        return buttons.Length == 0 ? null : buttons[random.Next(buttons.Length)];
    }
}
