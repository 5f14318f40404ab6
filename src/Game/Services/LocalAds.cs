namespace Quenmara;

/// <summary>The game has no advertisers: a video is a few pictures of its own story, which can be watched to the end or closed.</summary>
public sealed class LocalAds(Stage stage) : IAdNetwork
{
    sealed class Ad(Stage stage) : IRewardedAd
    {
        public bool CanBeShown { get; private set; } = true;

        public void Show(Action earned, Action closed, Action<string> failed)
        {
            CanBeShown = false;
            stage.root.Add(new AdPanel(earned, closed));
        }
    }

    public void Initialize(Action<bool> answer) => answer(true);

    public void Load(string adUnitId, bool personalised, Action<IRewardedAd?, string> answer) => answer(new Ad(stage), "");
}
