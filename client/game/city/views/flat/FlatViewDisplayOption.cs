/*
 * Pairs a building kind with a plane colour and an optional sprite, compared by value.
 */
namespace Tessary.Client.Game.City.Views.Flat;

public readonly record struct FlatViewDisplayOption(FlatViewDisplayType FlatViewDisplayType, Color PlaneColor, Sprite? Sprite);
