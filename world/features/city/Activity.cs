namespace Tessary.World.Features;

/// <summary>Saved by number: add new ones at the end.</summary>
internal enum Activity
{
    Idle,
    UnderConstruction,

    /// <summary>Also once the time is up, until the yield is picked up.</summary>
    Producing,
}
