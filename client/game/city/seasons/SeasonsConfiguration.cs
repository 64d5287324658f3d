/*
 * Keeps the season dates and the current season's name in one model and registers it with its data
 * provider, clock and controller. The model is bound to a getter and a setter interface, so that
 * code which only reads it cannot change it.
 */
namespace Tessary.Client.Game.City.Seasons;

/// <summary>Provides the date and time in the device's time zone.</summary>
public interface IDateTimeProvider
{
    DateTime Now { get; }

    DateTime Today { get; }
}

public sealed class DateTimeProvider : IDateTimeProvider
{
    /// <summary>
    /// Reads the stage's clock and not the system's, so that Today follows the same clock.
    /// </summary>
    public DateTime Now => Stage.Current.Time.Clock.GetLocalNow().DateTime;

    public DateTime Today => Now.Date;
}

public interface ISeasonsModelGetter
{
    IReadOnlyList<Season> Seasons { get; }

    string? CurrentSeason { get; }
}

public interface ISeasonsModelSetter
{
    IReadOnlyList<Season> Seasons { set; }

    string? CurrentSeason { set; }
}

public sealed class SeasonsModel : ISeasonsModelGetter, ISeasonsModelSetter
{
    /// <summary>
    /// Empty until SeasonsController sets it, so no season counts as relevant before that.
    /// </summary>
    public IReadOnlyList<Season> Seasons { get; set; } = [];

    public string? CurrentSeason { get; set; }
}

public sealed class SeasonsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<SeasonsModel>().As<ISeasonsModelGetter>().As<ISeasonsModelSetter>();
        Model<SeasonsDataProvider>().As<ISeasonsDataProvider>();
        Model<DateTimeProvider>().As<IDateTimeProvider>();
    }

    protected override void BindControllers() => Controller<SeasonsController>();
}
