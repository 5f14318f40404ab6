namespace Quenmara;

public sealed partial class BotPvp
{
    public enum Difficulty : byte { Easy, Medium, Hard, Count }
}
