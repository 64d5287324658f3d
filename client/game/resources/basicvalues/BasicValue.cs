/*
 * Pairs an id with its unrounded number; BasicValuesModelDataProvider does the rounding.
 */
namespace Tessary.Client.Game.Resources.BasicValues;

public sealed record BasicValue(string Id, double Value);
