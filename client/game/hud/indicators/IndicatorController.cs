/*
 * Carries indicators between server and model. A response replaces the model's content, while
 * clearing only sends a request and leaves the local counts as they are.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;

namespace Tessary.Client.Game.Hud.Indicators;

public sealed class IndicatorController(IIndicatorsModelSetters setters, IIndicatorsModelGetters indicators) : QuorController
{
    /// <summary>
    /// An id without a group is sent with the name of IndicatorId.EMPTY.
    /// </summary>
    public void ClearIndicator(IndicatorId id) =>
        MessageBus.SendBackendMessage(new RequestIndicatorsServiceClearIndicator(indicators.GetIndicatorGroup(id).Name, id.Name));

    public void ClearIndicatorGroup(IndicatorId group) => MessageBus.SendBackendMessage(
        new RequestIndicatorsServiceClearIndicators(indicators.GetIndicatorsForGroup(group).ConvertAll(id => id.Name)));

    protected override void SubscribeToBus() => Subscribe<ResponseIndicatorsServiceGetIndicators>(response =>
    {
        if (response.ResponseData is { } records)
            setters.SetIndicators(records.Select(Read).OfType<Indicator>());
    });

    /// <summary>
    /// A null record or one without an id gives null, which OfType then drops.
    /// </summary>
    private static Indicator? Read(IndicatorVO? record) => IndicatorId.IndicatorIdForString(record?.id) is { } id
        ? new Indicator(id, record!.value, IndicatorId.IndicatorIdForString(record.group))
        : null;
}
