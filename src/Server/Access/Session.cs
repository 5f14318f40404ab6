namespace Quenmara.Server;

/// <summary>What a player's game has opened by a proof, and goes on with: each number of a token counts once.</summary>
sealed class Session(ulong id, string userId, string baseToken)
{
    /// <summary>Requests overtake one another, so that not only the highest number is known.</summary>
    const int Remembered = 512;

    const uint Digits = 1000;

    public readonly ulong id = id;
    public readonly string userId = userId;
    public readonly string baseToken = baseToken;
    public long lastUse;

    /// <summary>By number, of which the last ones find room.</summary>
    readonly bool[] used = new bool[Remembered];

    uint highest;

    /// <summary>The number whose last three digits a token gives, nearest to those that came before.</summary>
    public uint Nearest(uint lastDigits)
    {
        uint number = highest / Digits * Digits + lastDigits;
        if (number + Digits / 2 < highest) return number + Digits;
        return number > highest + Digits / 2 && number >= Digits ? number - Digits : number;
    }

    public bool Use(uint number)
    {
        if (number + Remembered <= highest) return false;
        while (highest < number) used[++highest % Remembered] = false;
        ref bool isUsed = ref used[number % Remembered];
        return !isUsed && (isUsed = true);
    }
}
