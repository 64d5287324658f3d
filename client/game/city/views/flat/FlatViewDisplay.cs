using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.City.Views.Flat;

/// <summary>The colour and the icons of one kind of building in the flat view.</summary>
public sealed class FlatViewDisplay
{
    public Color Color { get; init; }

    public Sprite? Humans { get; init; }

    public Sprite? Elves { get; init; }

    public Sprite? Fallback { get; init; }

    public Sprite? GetSprite(Race? race) => (race == Race.Elves ? Elves : race == Race.Humans ? Humans : null) ?? Fallback;
}
