namespace Tessary.World.Features;

/// <param name="Id">The race as the wire spells it.</param>
/// <param name="Label">The same inside the id of a building.</param>
internal sealed record People(string Id, string Label)
{
    public static readonly People Humans = new("humans", "Humans");
    public static readonly People Elves = new("elves", "Elves");
    public static readonly People[] Both = [Humans, Elves];

    public static People? Find(string? id) => Array.Find(Both, people => people.Id == id);

    public T Pick<T>(T humans, T elves) => this == Humans ? humans : elves;
}
