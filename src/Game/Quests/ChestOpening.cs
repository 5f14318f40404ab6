namespace Quenmara;

/// <summary>A chest opens and shows what it holds.</summary>
public sealed class ChestOpening() : PlainScreen("UI/ChestCommon")
{
    protected override string Title => texts.storyChestTitle;

    public override void LoadScene()
    {
        base.LoadScene();
        while (gameManager.chestManager.OpenChest() != null) { } // the items lie in the inventory already
    }
}
