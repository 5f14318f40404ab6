namespace Quenmara;

/// <summary>Amounts of the three resources that are kept in storages: a stock, or a price.</summary>
public readonly record struct Resources(uint wood, uint stone, uint gold)
{
    public bool Covers(Resources price) => wood >= price.wood && stone >= price.stone && gold >= price.gold;
}
