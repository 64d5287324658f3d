/*
 * Supplies the title and info text of the teaser for an event's main reward. The factory chooses a
 * configuration by reward type: an evolving building, a set, or a set that evolves. The two set
 * variants share one title lookup, which goes from the main reward's id to its building and from
 * there to the building's set. They differ only in their info text.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Sets;

namespace Tessary.Client.Game.Events.Teaser;

/// <summary>The texts of a teaser, which shows an event's main reward in advance.</summary>
public interface IGrandPrizeTeaserConfiguration
{
    /// <summary>
    /// May be empty: the set variants return an empty text when the main reward's building or its
    /// set can't be found.
    /// </summary>
    string GetTitleText();

    string GetInfoText();
}

public interface IGrandPrizeTeaserConfigFactory
{
    /// <summary>Returns null if there is no teaser for this type of reward.</summary>
    IGrandPrizeTeaserConfiguration? Create(CurrencyEventMainRewardType mainRewardType, CurrencyEventConfig eventConfig);
}

public sealed class GrandPrizeTeaserConfigFactory(ISetBuildingsDataProvider sets, ICityEntityConfigsModelDataProvider buildings)
    : IGrandPrizeTeaserConfigFactory
{
    /// <summary>
    /// Nothing is looked up here. The set variants keep the providers and the event's configuration
    /// and search only when the title is requested, so a result that isn't null doesn't promise a
    /// title.
    /// </summary>
    public IGrandPrizeTeaserConfiguration? Create(CurrencyEventMainRewardType mainRewardType, CurrencyEventConfig eventConfig) =>
        mainRewardType switch
        {
            CurrencyEventMainRewardType.Evolution => new EvoGrandPrizeTeaserConfiguration(),
            CurrencyEventMainRewardType.Set => new SetGrandPrizeTeaserConfiguration(sets, buildings, eventConfig),
            CurrencyEventMainRewardType.SetEvo => new SetEvoGrandPrizeTeaserConfiguration(sets, buildings, eventConfig),
            _ => null,
        };
}

public sealed class EvoGrandPrizeTeaserConfiguration : IGrandPrizeTeaserConfiguration
{
    /// <summary>
    /// The same for every event, since this variant gets no event configuration.
    /// </summary>
    public string GetTitleText() => this._("EVOLUTION|Powerful Evolutions Await!");

    public string GetInfoText() => this._(
        "MOB_SINGLE_EVOLVE_BUILDING|This awesome item can be used to bring your evolving building to the next stage. "
        + "Press the i button below to see the all of the building's evolvement steps:  ");
}

/// <summary>
/// Left open for the evolving variant. GetTitleText isn't virtual, so a subclass can change the
/// info text but not how the set's name is found.
/// </summary>
public class SetGrandPrizeTeaserConfiguration(
    ISetBuildingsDataProvider sets, ICityEntityConfigsModelDataProvider buildings, CurrencyEventConfig eventConfig)
    : IGrandPrizeTeaserConfiguration
{
    /// <summary>The name of the set that the main reward belongs to.</summary>
    public string GetTitleText() =>
        buildings.GetCityEntityConfigForEntityBaseName(eventConfig.MainRewardId ?? "") is { } reward
        && sets.GetBuildingSet(reward) is { } set
            ? Translation.Of(set.Name)
            : "";

    public virtual string GetInfoText() => this._(
        "JUNE_XX|This amazing set of buildings produces different goods and resources. "
        + "Position them like in the image below to get the most possible rewards!");
}

/// <summary>
/// Hands its parameters on to the base class, whose title lookup needs them, and replaces only the
/// info text.
/// </summary>
public sealed class SetEvoGrandPrizeTeaserConfiguration(
    ISetBuildingsDataProvider sets, ICityEntityConfigsModelDataProvider buildings, CurrencyEventConfig eventConfig)
    : SetGrandPrizeTeaserConfiguration(sets, buildings, eventConfig)
{
    public override string GetInfoText() => this._(
        "MOB_SET_EVOLVE_BUILDING|This amazing evolving building produces more goods and resources when connected as a set. "
        + "Position them like in the image below to get the most possible rewards!");
}
