/*
 * Goes from the hub through the help button to the languages, and presses the first one that isn't
 * in use.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Goes on in the other language; the game starts again for it.</summary>
sealed class ChangeLanguage(Person person) : Errand(person)
{
    public override void Do()
    {
        person.Press(person.eyes.See<RoundButton>().FirstOrDefault(button => button.icon.PictureName == "UI/HubHelp"));
        person.Press(person.eyes.FindButton(button => button.Look == Theme.BlueButton));
        string present = LanguageManager.LanguageNames[(int)person.Game.languageManager.language];
        // The present language has a blue button too, so it is told apart by its name.
        person.Press(person.eyes.FindButton(button => button.Look == Theme.BlueButton && !button.FindAll<Label>().Any(label => label.Text == present)));
    }
}
