namespace Tessary.Platform.Animation;

/// <summary>A moment of a clip at which code runs.</summary>
/// <param name="Time">In seconds from the clip's start.</param>
/// <param name="Call">
/// The name of a method with <see cref="CallableAttribute"/>, on the clip player's node or one of its ancestors. For "door.Open",
/// the search begins at the descendant named "door" instead.
/// </param>
/// <param name="Argument">The text to pass to the method. Null for a method without parameters.</param>
/// <param name="Name">If set, the clip player raises <see cref="ClipPlayer.EventRaised"/> with this name.</param>
public sealed record ClipEvent(float Time, string? Call, string? Argument = null, string? Name = null);
