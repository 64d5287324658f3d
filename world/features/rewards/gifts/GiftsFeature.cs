namespace Tessary.World.Features;

internal sealed class GiftsFeature : Feature
{
    /// <summary>Gives no gift on the first day, because new players have enough to discover.</summary>
    public override void Found(City city, StartingWorld start, Random chance) => city.LastGiftDay = DailyGift.DayOf(city);

    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
        [new ResponseDailyGiftServiceUpdateDailyGifts { ResponseData = DailyGift.Describe(turn.City) }];
}
