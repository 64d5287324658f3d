using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class BadgeTests() : WorldTest(StartingWorld.HeadStart)
{
    [Fact]
    public async Task New_items_are_marked_until_the_player_looks_into_the_inventory()
    {
        var player = await NewPlayerAsync();
        Assert.True(IsMarked(await player.DoAsync(new RequestStartupServiceGetData())));

        Assert.Contains(await NewItemsAsync(), isNew => isNew);

        Assert.False(IsMarked(await player.DoAsync(new RequestIndicatorsServiceClearIndicator("inventory", "inventory_items"))));

        Assert.DoesNotContain(await NewItemsAsync(), isNew => isNew);

        async Task<List<bool>> NewItemsAsync() =>
            (await player.DoAsync(new RequestInventoryServiceGetItems())).One<ResponseInventoryServiceUpdateItems>()
            .ResponseData.ConvertAll(item => item.isNew);

        static bool IsMarked(List<ServerResponse> reply) =>
            reply.One<ResponseIndicatorsServiceGetIndicators>().ResponseData.Exists(badge => badge.id == "inventory_items");
    }

    [Fact]
    public async Task Notices_are_marked_until_the_player_has_opened_their_list()
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn => Notifier.Tell(turn, new Notice { Type = Notice.Polished }));
        Assert.False(await IsReadAsync());
        Assert.False(await IsReadAsync());

        await player.DoAsync(new RequestIndicatorsServiceClearIndicator("", Notifier.Badge));

        Assert.False(await IsReadAsync());
        Assert.True(await IsReadAsync());

        async Task<bool> IsReadAsync() =>
            (await player.AskAsync(new RequestNotificationServiceGetAllNotifications())).ResponseData[^1].is_read;
    }
}
