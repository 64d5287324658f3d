/*
 * Checks how overlapping filter groups act on one received notification: the groups are switched
 * by command, and the filtered list is read after the changes that matter.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Social.Notifications;

namespace Tessary.Client.Tests.Game;

public sealed class NotificationFilterTests : CityTest
{
    [Fact]
    public void A_kind_stays_hidden_as_long_as_one_of_its_groups_is()
    {
        // Both groups contain the kind "merchant". After both are hidden, showing merchant again
        // is not enough, as trade still hides it.
        NotificationFilterGroup trade = new("trade", "", ["trade", "merchant"], []),
            merchant = new("merchant", "", ["merchant"], []);
        var news = Client.Get<IInGameNotificationModelDataProvider>();
        var show = Client.Get<SetNotificationFilterGroupStateCommand>();
        Receive(new ResponseNotificationServiceGetAllNotifications
        {
            ResponseData = [new TradedWithMerchantNotificationVO { id = 1, type = "merchant", other_player = new() }],
        });
        Assert.Single(news.GetFilteredNotifications());

        show.Execute(trade, false);
        show.Execute(merchant, false);
        show.Execute(merchant, true);
        Assert.Empty(news.GetFilteredNotifications());

        show.Execute(trade, true);
        Assert.Single(news.GetFilteredNotifications());
        Assert.False(news.HasActiveFilters());
    }
}
