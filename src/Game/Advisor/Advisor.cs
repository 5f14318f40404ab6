namespace Quenmara;

/// <summary>The advisor speaks, and points at what he speaks of.</summary>
public sealed partial class Advisor() : PlainScreen("Advisor/FaceHappy")
{
    protected override string Title => texts.helpTitle;
}
