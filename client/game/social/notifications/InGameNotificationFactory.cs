using Tessary.Api.Records;
using Tessary.Client.Core.Libraries.Toolbox;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Notifications;

public sealed class InGameNotificationFactory : BaseWrapperFactory<AbstractNotificationVO, IInGameNotification>
{
    public InGameNotificationFactory(IOwnPlayerModelDataProvider ownPlayer)
    {
        Map<NeighborlyHelpNotificationVO, NHInGameNotification>(vo => new(vo, ownPlayer.Id));
        Map<TradeAcceptedNotificationVO, TradeAcceptedInGameNotification>(vo => new(vo));
        Map<TradedWithMerchantNotificationVO, TradedWithMerchantInGameNotification>(vo => new(vo));
        Map<CauldronStateChangeNotificationVO, CauldronStateChangeInGameNotification>(vo => new(vo));
        Map<SeasonPassNotificationVO, SeasonPassAutoCollectNotification>(vo => new(vo));
        Map<AncientWonderResearchFinishedNotificationVO, AncientWonderResearchFinishedNotification>(vo => new(vo));
        Map<AncientWonderResearchContributedNotificationVO, AncientWonderResearchContributedNotification>(vo => new(vo));
        Map<GuildNotificationVO, GuildNotification>(vo => new(vo, ownPlayer.Id));
    }
}
