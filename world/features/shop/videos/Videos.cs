namespace Tessary.World.Features;

internal static class Videos
{
    private const int Day = 86_400;

    public static ResponseVideoAdServiceGetFeatures Describe(City city) => new()
    {
        ResponseData =
        [
            .. VideoOffer.All.Select(offer => new VideoAdVO
            {
                featureId = offer.Id,
                remaining = offer.IsEndless ? -1 : offer.Limit - Today(city, offer).Count,
                adId = IdOf(city, offer),
                resetIn = (int)(Day - city.Now % Day),
                limit = offer.Limit,
            }),
        ],
    };

    public static void Begin(City city, VideoOffer offer, string? id)
    {
        var today = Today(city, offer);
        if (!city.Has(GameParts.Videos) || id != IdOf(city, offer) || (!offer.IsEndless && today.Count >= offer.Limit))
            throw new RefusalException("No more today", "There are no videos for that just now.");
        city.Videos[offer.Id] = today with { Count = today.Count + 1, Begun = id };
    }

    public static void End(City city, VideoOffer offer, string? id)
    {
        if (city.Videos.GetValueOrDefault(offer.Id) is not { Begun: { } begun } watched || begun != id)
            throw new RefusalException("Seen before", "That video has brought its reward already.");
        city.Videos[offer.Id] = watched with { Begun = null };
    }

    /// <summary>Subtracts the video that was started last from the count of watched videos.</summary>
    public static void TakeBack(City city, VideoOffer offer, string? id)
    {
        if (city.Videos.GetValueOrDefault(offer.Id) is { Begun: { } begun } watched && (id ?? begun) == begun)
            city.Videos[offer.Id] = watched with { Count = watched.Count - 1, Begun = null };
    }

    private static VideosWatched Today(City city, VideoOffer offer) =>
        city.Videos.GetValueOrDefault(offer.Id) is { } watched && watched.Day == city.Now / Day
        ? watched : new(city.Now / Day, 0);

    private static string IdOf(City city, VideoOffer offer) => $"{offer.Id}-{city.Now / Day}-{Today(city, offer).Count + 1}";
}
