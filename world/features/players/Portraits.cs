namespace Tessary.World.Features;

internal static class Portraits
{
    /// <summary>Those that can only be won.</summary>
    private static readonly string[] Prizes = ["bard", "storyteller", "herald"];

    public static string Of(People people) => people.Pick("portraitIdHumans", "portraitIdQueen");

    public static IEnumerable<AvatarVO> Records() =>
    [
        .. People.Both.Select(people => new AvatarVO { id = Of(people), type = "normal", race = people.Id, techSegment = 1 }),
        .. Prizes.Select(id => new AvatarVO { id = id, type = "unlock", race = "all", techSegment = 1 }),
    ];
}
