namespace Quenmara.Server;

/// <summary>Players are stored as they were sent, with their numbers as texts.</summary>
static class SavedNumber
{
    public static uint ToNumber(this string text) => uint.Parse(text);
}
