namespace Quenmara;

/// <summary>What is seen before there is a game.</summary>
public sealed class LoaderView : Node
{
    public LoaderView() => Children = [new TitleBackdrop(), new LoadingLine { Text = "Loading..." }, new VersionLine { Text = $"ver. {Patch.AppVersion}" }];
}
