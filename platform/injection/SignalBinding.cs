using System.Runtime.CompilerServices;

namespace Tessary.Platform.Injection;

/// <summary>
/// Controls which classes can fire a signal. A class fires a signal through the signal's trigger, which the container injects.
/// Every class can get the trigger, unless <see cref="FiredBy{TOwner}"/> limits this.
/// </summary>
public sealed class SignalBinding
{
    private readonly Binding trigger;

    internal SignalBinding(Binding trigger) => this.trigger = trigger;

    /// <summary>
    /// Lets only the given class and its subclasses fire the signal. Call the method again to allow another class.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public SignalBinding FiredBy<TOwner>() => FiredBy(typeof(TOwner));

    /// <inheritdoc cref="FiredBy{TOwner}"/>
    public SignalBinding FiredBy(Type owner)
    {
        trigger.OnlyFor(owner);
        return this;
    }
}
