using System.Text.RegularExpressions;

namespace Quenmara;

public sealed partial class Player
{
    /// <summary>Letters and digits only: names travel in texts of their own.</summary>
    [GeneratedRegex(@"\A[A-Za-z0-9]{3,20}\z")]
    private static partial Regex ValidNamePattern();

    public static bool IsValidName(string name) => ValidNamePattern().IsMatch(name);

    /// <summary>Who writes a name with Polish letters gets the plain ones instead of a refusal.</summary>
    public static string WithPlainLetters(string name)
    {
        const string Polish = "ąćęłńóśźżĄĆĘŁŃÓŚŹŻ", Plain = "acelnoszzACELNOSZZ";
        return string.Concat(name.Select(letter => Polish.IndexOf(letter) is >= 0 and var place ? Plain[place] : letter));
    }

    /// <summary>Makes the hero whom the player has chosen, and tells whether the name is one.</summary>
    public bool CreateHero(string name, HeroLook look)
    {
        if (!IsValidName(name)) return false;
        heroName = name;
        (heroSex, heroRace, heroHead, pet) = look;
        TakeOnRace();
        UpdateFightingValues();
        rules.OnLookChanged();
        rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>Each race has its key elements, and gains something else from the same skin.</summary>
    public void TakeOnRace()
    {
        Array.Clear(keyElements);
        foreach (var element in Element.KeyElements[(int)heroRace]) keyElements[(int)element] = true;
        skinDescs = Skin.SkinDescsOfRaces[(int)heroRace];
    }
}
