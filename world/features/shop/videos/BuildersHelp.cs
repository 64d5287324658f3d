namespace Tessary.World.Features;

/// <summary>
/// The reward for watching a video: for some time, the city produces more of a resource that the player chooses.
/// </summary>
internal static class BuildersHelp
{
    public const int Percent = 25, FirstEffect = 680;

    private const int SecondsEach = 2 * 3600;

    private static readonly string[] Choices = [Resources.Money, Resources.Supplies, "planks"];

    public static IEnumerable<EffectConfigVO> Effects() => Choices.Select((resource, index) => new EffectConfigVO
    {
        effectId = FirstEffect + index,
        action = VideoOffer.Builders,
        type = VideoOffer.Builders,
        modifier = "factor",
        origins = [],
        targets = [resource],
        values = new() { [1] = Percent / 100.0 },
        duration = SecondsEach,
    });

    public static List<VideoAdBuildersBonusConfigVO> Configs() =>
    [
        .. Choices.Select((resource, index) => new VideoAdBuildersBonusConfigVO
        {
            featureId = VideoOffer.Builders,
            resourceId = resource,
            booster = Percent / 100.0,
            effectConfigId = FirstEffect + index,
            extendTime = SecondsEach,
        }),
    ];

    public static IEnumerable<EffectVO> Running(City city)
    {
        if (city.BuildersBonus is not { } bonus)
            yield break;
        yield return new EffectVO
        {
            confId = FirstEffect + Array.IndexOf(Choices, bonus.Resource),
            owner = bonus.Resource,
            ownerId = "",
            level = 1,
            remainingTime = (int)(bonus.Ends - city.Now),
            type = VideoOffer.Builders,
        };
    }

    public static void Extend(City city, string? resource)
    {
        if (!Choices.Contains(resource) || (city.BuildersBonus is { } running && running.Resource != resource))
            throw new RefusalException("They are busy", "The builders help with one thing at a time.");
        city.BuildersBonus = new BuildersBonus(resource!, (city.BuildersBonus?.Ends ?? city.Now) + SecondsEach);
    }
}
