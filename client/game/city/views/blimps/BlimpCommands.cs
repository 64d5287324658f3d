/*
 * Declares the commands that request a blimp, typed by its data.
 */
namespace Tessary.Client.Game.City.Views.Blimps;

public sealed class ShowResourcesBlimpCommand : Command<IResourcesBlimpData>;

public sealed class ShowBuildersBonusHighlightBlimpCommand : Command<IBuildersBonusHighlightBlimp>;
