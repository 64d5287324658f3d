namespace Tessary.World.Features;

/// <summary>Counts what was ever written in this world, so that each has an id of its own.</summary>
internal sealed class PostOffice
{
    public int Conversations { get; set; }

    public int Letters { get; set; }
}
