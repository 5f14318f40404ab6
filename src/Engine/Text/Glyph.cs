namespace Quenmara.Engine;

/// <summary>A letter's shape. Its place beside the pen and its width are shares of the text's size.</summary>
readonly record struct Glyph(ushort Id, int Letter, int Run, float X, float Y, float Width);
