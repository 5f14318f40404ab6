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
}
