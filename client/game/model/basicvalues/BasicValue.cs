/*
 * Pairs an id with a number; instances compare by both, not by reference.
 */
namespace Tessary.Client.Game.Model.BasicValues;

public sealed record BasicValue(string Id, double Value);
