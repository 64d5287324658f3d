/*
 * Translates the extra data that the server attaches to an event into the client's property
 * classes. The factory calls Convert for each record and stores the results in the event, where
 * GetProperty finds them by class.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Calendar;

/// <summary>Data that only some kinds of event have.</summary>
public interface ISeasonalEventProperty;

public interface ISeasonalEventPropertyConverter
{
    /// <summary>Converts the server's data. For data of an unknown class, logs an error and returns null.</summary>
    ISeasonalEventProperty? Convert(AbstractSeasonalEventPropertyVO vo);
}

public sealed class SeasonalEventPropertyConverter : ISeasonalEventPropertyConverter
{
    /// <summary>
    /// The runtime class of the record decides. A new kind of property needs its own arm here, or
    /// it ends up in Unknown and is missing from the event.
    /// </summary>
    public ISeasonalEventProperty? Convert(AbstractSeasonalEventPropertyVO vo) => vo switch
    {
        EpisodeBasedEventPropertyVO episode => new EpisodeBasedProperty(episode),
        TotalPaybackEventPropertyVO total => new TotalPaybackEventProperty(total),
        LastCollectedPaybackCurrencyVO last => new LastCollectedPaybackCurrencyEventProperty(last),
        CurrentIterableChestIdVO chest => new CurrentIterableChestIdProperty(chest),
        RoyalPassProgressVO pass => new RoyalPassProgressEventProperty(pass),
        SeasonPassPropertyVO season => new SeasonPassEventProperty(season),
        _ => Unknown(vo),
    };

    /// <summary>
    /// Returns null instead of throwing, so one unknown property does not prevent the event from
    /// being created with its other properties.
    /// </summary>
    private static ISeasonalEventProperty? Unknown(AbstractSeasonalEventPropertyVO vo)
    {
        Log.Error($"Not supported ISeasonalEventProperty with type '{vo.GetType().Name}' detected. "
            + $"Type: '{nameof(AbstractSeasonalEventPropertyVO)}'");
        return null;
    }
}
