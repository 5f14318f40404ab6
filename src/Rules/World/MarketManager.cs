namespace Quenmara;

/// <summary>Draws, prices and closes the offers of the market.</summary>
public sealed class MarketManager
{
    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;
}
