using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Buys and puts on what is new in the wardrobe.</summary>
sealed class ChangeSkin(Person person) : Errand(person)
{
    const double TurnSeconds = 2;

    public override void Do()
    {
        if (!Hub.view.skins.badge.Active || !person.Press(Hub.view.skins)) return;
        foreach (var skin in person.eyes.See<SkinPreview>().Where(skin => !Eyes.Visible(skin).OfType<Label>().Any()).ToList()) // the others tell what they need
        {
            if (!person.Press(skin)) continue;
            person.Wait(TurnSeconds);
            foreach (var offer in person.eyes.See<SkinOffer>().ToList())
            {
                if (!person.Press(offer.buyButton)) continue;
                person.ledger.Count("skin");
                person.Press(offer.equipButton);
            }
        }
    }
}
