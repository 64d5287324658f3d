namespace Tessary.World.Features;

internal sealed class GiftsFeature : Feature
{
    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
        [new ResponseDailyGiftServiceUpdateDailyGifts { ResponseData = DailyGift.Describe(turn.City) }];
}
