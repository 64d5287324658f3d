namespace Tessary.Platform.Animation;

/// <summary>
/// The name of a parameter or state of an animator. Strings convert to it implicitly, and so do their hash codes from
/// <see cref="Animator.Hash"/>.
/// </summary>
public readonly struct AnimatorKey
{
    private readonly string? name;

    private AnimatorKey(int hash, string? name) => (Hash, this.name) = (hash, name);

    public int Hash { get; }

    public static implicit operator AnimatorKey(string name) => new(Animator.Hash(name), name);

    public static implicit operator AnimatorKey(int hash) => new(hash, null);

    public override string ToString() => name ?? $"#{Hash}";
}
