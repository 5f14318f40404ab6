namespace Quenmara;

public sealed partial class SplashScreen
{
    readonly LoadingLine loadingLine = new();

    protected override void Build() => Children = [new TitleBackdrop(), loadingLine, new VersionLine { Text = $"ver. {gameManager.run.ApplicationVersion}" }];
}
