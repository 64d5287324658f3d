/*
 * Adds a number of seconds to the record's values and shows them as a formatted time.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public interface ITimeReductionItemConfig : IItemConfig
{
    int Seconds { get; }
}

public sealed class TimeReductionItemConfig : ItemConfig, ITimeReductionItemConfig
{
    private const string Explanation =
        "MOBILE_145|With this spell you can reduce production, building and scouting times. " +
        "Just enter the building where you want to reduce the time.";

    /// <summary>
    /// The base constructor has already set the record's description, which the translated
    /// Explanation replaces here.
    /// </summary>
    public TimeReductionItemConfig(ItemVO vo, int seconds) : base(vo) => (Seconds, Description) = (seconds, this._(Explanation));

    public int Seconds { get; }

    public override string FormattedBenefit => TimeFormatting.GetStaticTimeDisplay(Seconds);
}
