/*
 * Feeds season levels to a recycled list and picks the template for each row by its position.
 */
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Events.SeasonPass;

public sealed class SeasonPassLevelViewAdapter(
    IReadOnlyList<Template> templates, IEnumerable<ISeasonPassLevel> levels, Container container)
    : AbstractTemplatesBasedViewAdapter<ISeasonPassLevel, SeasonPassLaneLevelView>(templates, levels)
{
    private enum ViewTypes
    {
        /// <summary>
        /// The numeric values must match the order of the wired templates.
        /// </summary>
        Level,
        End,
        EndWithBlessing,
    }

    /// <summary>
    /// The last row gets the closing template. With 10 levels, positions 0 to 8 are Level and 9 is
    /// EndWithBlessing; a single level is already the last row.
    /// </summary>
    public override int GetViewTypeAtPosition(int itemIndex) =>
        (int)(itemIndex < GetItemCount() - 1 ? ViewTypes.Level : ViewTypes.EndWithBlessing);

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate);

    protected override void SetViewData(SeasonPassLaneLevelView view, ISeasonPassLevel data) => view.SetData(data);
}
