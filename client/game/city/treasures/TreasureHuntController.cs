using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.City.Treasures;

public sealed class TreasureHuntController(
    ITreasureHuntModelSetter model, IDefaultRewardVOConverter converter, IVideoAdConfigDataProvider videoAdConfigs,
    IVideoAdManipulator videoAds, OpenDialogCommand openDialog, DialogClosedSignal dialogClosed) : QuorController
{
    private OpenedDialogData? incidentWindow;

    public void OpenTreasure(TreasureHuntType type, Action<List<IReward>>? callback)
    {
        if (type == TreasureHuntType.VIDEO_AD)
        {
            if (videoAdConfigs.GetRandomValidCityIncidentQuest() is not { } incident)
                return;
            videoAds.SetCurrentCityIncidentQuest(incident);
            openDialog.Execute(DialogConstants.QuestPopup, incident, callback: window => incidentWindow = window);
            return;
        }

        Ask(
            new RequestTreasureServiceOpenTreasure(type.ToString().ToLowerInvariant()),
            response =>
            {
                model.RemoveTreasure(type);
                callback?.Invoke(converter.ConvertRewards(response.ResponseData));
            },
            () =>
            {
                if (type != TreasureHuntType.CURRENCY_EVENT)
                    return;
                model.RemoveAllTreasures(type);
                GetCurrencyEventTreasures();
            });
    }

    public void GetCurrencyEventTreasures() =>
        MessageBus.SendBackendMessage(new RequestTreasureServiceGetCurrencyEventTreasures());

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseTreasureServiceSpawnTreasure>(response => Store(response.ResponseData));
        Subscribe<ResponseTreasureServiceGetCurrencyEventTreasures>(response => Store(response.ResponseData));
        Subscribe<ResponseVideoAdServiceGetRewards>(response =>
        {
            if (response.ResponseData.featureId == VideoAdConstants.EnumToFeatureId(VideoAdFeature.CityIncident))
                model.RemoveAllTreasures(TreasureHuntType.VIDEO_AD);
        });

        // When the quest window of a treasure closes, the treasure appears in the city again, unless the player has received its
        // reward.
        Subscribe(dialogClosed, window =>
        {
            if (window != incidentWindow)
                return;
            incidentWindow = null;
            model.LayOutAgain(TreasureHuntType.VIDEO_AD);
        });
    }

    private void Store(List<TreasureVO>? treasures)
    {
        List<TreasureHuntType> known = [];
        foreach (var treasure in treasures ?? [])
        {
            if (Enum.TryParse<TreasureHuntType>(treasure.type, ignoreCase: true, out var type))
                known.Add(type);
            else
                ErrorTracking.RecordException("NotRecognizedTreasureType", "Could not identify treasure type: " + treasure.type);
        }

        model.OverwriteTreasures(known);
    }
}
