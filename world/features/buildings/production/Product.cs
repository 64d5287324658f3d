namespace Tessary.World.Features;

/// <summary>Something that a building can make.</summary>
/// <param name="Option">The number of the product in its building, starting at 1.</param>
internal sealed record Product(int Option, string Name, string Asset, int Seconds, string Resource, int Amount, Amounts Costs)
{
    /// <summary>
    /// The bonus that is included in <see cref="Amount"/>. The client gets the amount without the bonus, and adds the bonus
    /// itself; see <see cref="OwnYields"/>.
    /// </summary>
    public int ByItself { get; init; }

    public CityEntityProductVO ToRecord() => new()
    {
        name = Name,
        asset_name = Asset,
        production_option = Option,
        production_time = Seconds,
        productionAmount = 1,
        premiumCostFactor = 1,
        revenue = new CityResourceVO { resources = new Amounts { [Resource] = Amount - ByItself } },
        requiredResources = Resources.RecordIfAny(Costs),
    };
}
