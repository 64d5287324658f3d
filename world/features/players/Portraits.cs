namespace Tessary.World.Features;

internal static class Portraits
{
    public static string Of(People people) => people.Pick("portraitIdHumans", "portraitIdQueen");

    public static IEnumerable<AvatarVO> Records() =>
        People.Both.Select(
            people => new AvatarVO { id = Of(people), type = "normal", race = people.Id, techSegment = 1 });
}
