namespace Quenmara;

public sealed partial class PlayerMinionCard
{
    public enum Type : byte
    {
        Skarde, Ulf, Frode, Arne, Gorm, Gabor, Eluf, Qadir, Kael, Tacitus, Halvor, Eindride, Gene, Harun, Brant,
        Damon, Stian, Eamon, Gael, Calder, Asger, Sten, Jary, Iver, Soini, Harald, Iona, Gunne, Brynjar, Vern,
        Sassa, Felman, Troels, Endre, Inge, Garth, Elof, Tait, Gunnar, Kory, Geir, Knud, Haskell, Carr, Unn, Jarl,
        Holger, Leif, Arvid, Daewon, Ove, Keld, Manning, Yrsa, Ingvar, Herleif, Danh, Jerrik, Roscoe, Torben, Rene,
        Hemming, Sigurd, Sture, Thyra, Egan, Runa, Rangvald, Tue, Taras, Count,
    }

    /// <summary>What all cards of a kind share. Attack and armour are for each point of the owner's element, at the first level.</summary>
    public sealed record Desc(
        Element.ElementType elementType, uint starCount, uint healthPoints,
        decimal baseRelativeAttack, decimal baseRelativeArmor, PlayerMinionTrait[] traits);

    /// <summary>Where the card stands within its ascension, and how strong that makes it. A card that can't rise has no experience to gather.</summary>
    public sealed record PerXpData(
        uint level, uint levelCount, uint xpPerLevel, uint maxXpPerLevel,
        uint power, decimal relativeAttack, decimal relativeArmor);

    /// <summary>What the card fights with, given its owner's elements.</summary>
    public readonly record struct PerPlayerData(uint baseAttack, uint boostedAttack, uint baseArmor);
}
