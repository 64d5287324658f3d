namespace Tessary.Client.Core.Libraries.Logging;

/// <summary>Marks an enumeration of log tags. Its values are named <c>Category_Tag</c>.</summary>
[AttributeUsage(AttributeTargets.Enum)]
public sealed class LoggerTagAttribute : Attribute;
