using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Takes what the city has made, builds where there is a site, and raises the buildings whose signs call for it.</summary>
sealed class TendCity(Person person) : Errand(person)
{
    readonly HashSet<Node> pressed = [];

    public override void Do()
    {
        if (!person.Game.gameSceneManager.IsCityVisible()) person.Press(Hub.view.city);
        while (person.Press(person.eyes.See<CollectBubble>().FirstOrDefault(IsNext))) { }
        while (person.Press(person.eyes.See<BuildingView>().FirstOrDefault(view => view is { building: not null, sign.Active: false } && IsNext(view)))) Build();
        while (person.Press(person.eyes.See<BuildingSign>().FirstOrDefault(sign => CallsForUpgrade(sign) && IsNext(sign)))) Build();
    }

    /// <summary>As high as it goes.</summary>
    void Build()
    {
        while (person.Press(Hub.mainSceneManager.city.details.cityDetailsBuildButton))
        {
            person.ledger.Count("upgrade");
            person.Wait(1);
        }
        person.GoHome();
    }

    bool IsNext(Node node) => person.eyes.PointOf(node) != null && pressed.Add(node);

    static bool CallsForUpgrade(BuildingSign sign) => Eyes.Visible(sign).OfType<Image>().Any(image => image.PictureName == "City/UpgradeArrow");
}
