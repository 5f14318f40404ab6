namespace Quenmara.Tools;

/// <summary>Follows the hub's badges to whatever is to be had there, and takes it.</summary>
sealed class TakeGifts(Person person) : Errand(person)
{
    public override void Do()
    {
        RoundButton[] others = [Hub.view.regions, Hub.view.city, Hub.view.heroProfile, Hub.view.skins, Hub.view.store]; // errands of their own
        foreach (var button in person.eyes.See<RoundButton>().Where(button => button.badge.Active).ToList())
        {
            if (others.Contains(button) || !person.Press(button)) continue;
            if (person.Screen is not HubView) TakeAll();
            person.GoHome();
        }
    }

    /// <summary>On one tab after the other.</summary>
    void TakeAll()
    {
        var seen = new HashSet<string>();
        do
        {
            seen.Add(person.Place);
            while (person.PressInviting()) { }
        }
        while (person.Press(person.eyes.See<PanelTab>().FirstOrDefault(tab => tab.badge.Active && person.eyes.MayPress(tab))) && !seen.Contains(person.Place));
    }
}
