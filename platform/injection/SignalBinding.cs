using System.Runtime.CompilerServices;

namespace Tessary.Platform.Injection;

/// <summary>A declared signal, whose trigger anybody may receive until <see cref="FiredBy{TOwner}"/> says otherwise.</summary>
public sealed class SignalBinding
{
    private readonly Binding trigger;

    internal SignalBinding(Binding trigger) => this.trigger = trigger;

    /// <summary>Hands the trigger only to that class and its subclasses; call again to add another.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public SignalBinding FiredBy<TOwner>() => FiredBy(typeof(TOwner));

    /// <inheritdoc cref="FiredBy{TOwner}"/>
    public SignalBinding FiredBy(Type owner)
    {
        trigger.OnlyFor(owner);
        return this;
    }
}
