namespace Tessary.Platform.Animation;

/// <summary>A moment of a clip at which code runs.</summary>
/// <param name="Time">In seconds from the clip's start.</param>
/// <param name="Call">A callable method on the player's node or above, or "node.Method" for a node below.</param>
/// <param name="Argument">The method's one text argument, if it takes one.</param>
/// <param name="Name">Given to <see cref="ClipPlayer.EventRaised"/>.</param>
public sealed record ClipEvent(float Time, string? Call, string? Argument = null, string? Name = null);
