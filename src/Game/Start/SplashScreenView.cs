namespace Quenmara;

/// <summary>What the start screen shows over the title: that the game is on its way, or what it asks a new player.</summary>
public sealed class SplashScreenView : Node
{
    public readonly PolicyPanel policy;
    readonly LoadingLine loading;
    readonly Row keyNotice;

    public SplashScreenView(SplashScreen screen, LanguageManager texts, string version, bool[] approved)
    {
        Size = Stage.Size;
        Children =
        [
            loading = new() { Text = $"{texts.loading}..." },
            new VersionLine { Text = $"{texts.version} {version}" },
            policy = new(screen, texts, approved),
            keyNotice = new()
            {
                Place = new(300, 14, 1320, 64), Along = Along.Middle, Active = false,
                Children = [new Image("Kit/Glass") { Slice = Slice.All(32, 0.8f), Fills = true }, new Label(texts.playerKeyLost) { Style = Theme.Outlined(32), Lines = 1 }],
            },
        ];
    }

    /// <summary>The game waits for the player now, and tells him if it has lost his key.</summary>
    public void ShowPolicy(bool isKeyLost)
    {
        loading.Active = false;
        keyNotice.Active = isKeyLost;
        policy.Active = policy.Touchable = true;
    }

    /// <summary>From now on the advisor has the word.</summary>
    public void HideLoading() => loading.Active = false;

    public void HidePolicy()
    {
        loading.Active = true;
        keyNotice.Active = policy.Touchable = false;
        policy.Depart();
    }
}
