/*
 * Fills the loading screen with backdrop, loading line and version text.
 */
namespace Quenmara;

public sealed partial class Loader
{
    void Build() => Children =
    [
        new TitleBackdrop(),
        new LoadingLine { Text = "Loading..." },
        new VersionLine { Text = $"ver. {run.ApplicationVersion}" },
    ];
}
