using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Harvests victory points, turns the wheel, and has minions recruited.</summary>
sealed class MindRegions(Person person) : Errand(person)
{
    const double SpinSeconds = 10;

    /// <summary>So many of each kind come until the next visit, or more.</summary>
    const int RecruitsOfAKind = 12;

    RegionsView View => Hub.mainSceneManager.regions.view;

    public override void Do()
    {
        if (Hub.view.city.Active) person.Press(Hub.view.city);
        person.Press(Hub.view.regions);
        person.GoHome(); // a battle may have been counted
        person.Press(person.eyes.See<CollectBubble>().FirstOrDefault(person.eyes.MayPress));
        if (View.wheelButton.badge.Active) TurnWheel();
        if (View.recruitButton.badge.Active) person.Press(View.recruitButton); // they come in
        person.GoHome();
        person.Press(View.recruitButton);
        for (int i = 0; i < RecruitsOfAKind && RecruitOneOfEach(); i++) { }
    }

    bool RecruitOneOfEach() => person.eyes.See<Button>().Where(button => button.Look == Theme.GreenButton).ToList().Count(person.Press) > 0;

    void TurnWheel()
    {
        person.Press(View.wheelButton);
        person.PressInviting();
        person.Wait(SpinSeconds);
        person.GoHome();
    }
}
