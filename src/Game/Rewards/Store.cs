namespace Quenmara;

using static Store.StoreSceneState;
using Panel = PanelsSceneManager.SceneType;

/// <summary>Sells chests for gold and minions for tokens, one thing at a time.</summary>
public sealed class Store : Scene
{
    public enum StoreSceneState : byte { None, Default, WaitForChest }

    StoreView view = null!;
    StoreSceneState storeSceneState;

    /// <summary>The advisor points at it.</summary>
    public Button storeSummonSpecialMinionButton => view.summons[1].button;

    protected override string LoadingName => "Store subscene";

    protected override void Build() => Children = [view = new(texts, OnChestBuyButton, OnMinionSummonButton, HandleEscape)];

    public override void LoadScene()
    {
        base.LoadScene();
        foreach (var (i, type) in ChestManager.ChestTypeForSale.Index())
            view.chests[i].Show($"UI/Chest{type}", Price(Gold.GetChestCost(player, type), ResourceManager.GetIconNameForResource(PlayerWorld.ResourceType.Gold)));
        for (int i = 0; i < view.summons.Length; i++)
        {
            view.summons[i].Show(null, Price(StoreGoods.SummonCost, CommonReward.GetTextIconName(TokenOf(i))));
            view.tokens[i].Init(gameManager, new(TokenOf(i), TokensOf(i)), changeColorWhenValueChanges: true);
            view.tokens[i].icon.PictureName = new CommonReward(TokenOf(i), 0).GetRawSprite();
        }
        var gold = player.GetGoldStorage();
        view.resourcefillBar.Init(gold.currentCapacity, gold.maxCapacity, new() { MaxValuePrefix = texts.maxCapacityPrefix, ConstantTimeToFillMaxValue = true });
        SetupBuyButtons();
        storeSceneState = Default;
    }

    static string Price(uint amount, string icon) => NumberUtil.NumberWithShortendEncoding(amount, false) + icon;

    static CommonReward.Type TokenOf(int summon) => summon == 0 ? CommonReward.Type.NormalSummonToken : CommonReward.Type.SpecialSummonToken;

    static MinionSummonManager.SummonType SummonOf(int summon) =>
        summon == 0 ? MinionSummonManager.SummonType.StoreNormal : MinionSummonManager.SummonType.StoreSpecial;

    uint TokensOf(int summon) => summon == 0 ? player.minionInfo.normalSummonToken : player.minionInfo.specialSummonToken;

    void SetupBuyButtons()
    {
        foreach (var (i, type) in ChestManager.ChestTypeForSale.Index()) view.chests[i].SetAffordable(StoreGoods.IsChestAffordable(player, type), isMarked: false);
        for (int i = 0; i < view.summons.Length; i++)
        {
            bool isAffordable = StoreGoods.IsSummonAffordable(player, SummonOf(i));
            view.summons[i].SetAffordable(isAffordable, isMarked: isAffordable);
        }
    }

    /// <summary>One purchase is over before the next can be made.</summary>
    void DisableButtons()
    {
        foreach (var offer in view.chests.Concat(view.summons)) offer.button.Enabled = false;
    }

    void OnChestBuyButton(int optionType)
    {
        var type = ChestManager.ChestTypeForSale[optionType];
        if (!StoreGoods.BuyChest(Now, player, type)) return;
        gameManager.eventManager.OnChestBought(player.heroLevel, type);
        view.resourcefillBar.SetValue(player.GetGoldStorage().currentCapacity);
        view.resourcefillBar.Join();
        WaitFor(Panel.ChestOpening);
    }

    void OnMinionSummonButton(int optionType)
    {
        Trigger(AdvisorManager.AdviceTrigger.Store_SummonMinionButton);
        if (!StoreGoods.BuySummon(player, SummonOf(optionType))) return;
        view.tokens[optionType].value.SetValue(TokensOf(optionType));
        view.tokens[optionType].value.Join();
        WaitFor(Panel.MinionSummon);
    }

    void WaitFor(Panel panel)
    {
        DisableButtons();
        storeSceneState = WaitForChest;
        gameManager.panelsSceneManager.LoadScene(panel);
        gameManager.audioManager.PlayPayGetGold();
    }

    protected override void OnShowing()
    {
        if (storeSceneState != WaitForChest || gameManager.panelsSceneManager.IsSceneActiveOrLoading()) return;
        SetupBuyButtons();
        storeSceneState = Default;
    }
}
