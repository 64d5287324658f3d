namespace Tessary.World.Features;

/// <summary>The cauldron's week has three phases: brewing, studying and a pause. Studying improves potion effects.</summary>
internal readonly struct CauldronWeek(Turn turn)
{
    private const int Day = 86_400, Brewing = 5 * Day, Studying = 6 * Day, Length = 7 * Day, Lateness = 10;

    private readonly Kettle kettle = turn.City.Kettle;
    private readonly long elapsed = Math.Max(0, turn.Now - turn.Realm.Origin.Founded);

    public long Number => elapsed / Length;

    public bool IsBrewing => kettle.Goblet is null && Second < Brewing && kettle.BrewedIn != Number;

    public bool IsStudying => kettle.Goblet is null && !IsBrewing && Second < Studying;

    /// <summary>
    /// Like <see cref="IsStudying"/>, but true for some seconds longer, because requests take a while to arrive.
    /// </summary>
    public bool IsOpenToStudents => kettle.Goblet is null && !IsBrewing && Second < Studying + Lateness;

    public bool IsAboutToEnd => IsStudying && Studying - Second <= Day;

    private int Second => (int)(elapsed % Length);

    public CauldronVO Record() => new()
    {
        state = kettle.Goblet is not null ? "usingGoblets" : IsBrewing ? "brewing" : IsStudying ? "studying" : "idle",
        remainingTime = (IsBrewing ? Brewing : Second < Studying ? Studying : Length) - Second,
    };
}
