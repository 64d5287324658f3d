namespace Tessary.Platform.Templates;

/// <summary>Stands where a template or one of its nodes could not be made, so that the gap is seen.</summary>
public sealed class BrokenTemplate : Component;
