/*
 * Turns each row of the chapter table into a section config and passes them to the model, which
 * replaces its old sections with them.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Research;

public sealed class ResearchTechnologySectionsConfigController(IResearchTechnologySectionsConfigModelSetters model)
    : StaticDataController<TechnologySectionVO>(StaticDataConfiguration.RESEARCH_TECHNOLOGY_SECTIONS)
{
    /// <summary>
    /// Select is lazy, so the configs are created while the model loops over them.
    /// </summary>
    protected override void SetConfigModelInternal(List<TechnologySectionVO> rows) =>
        model.SetResearchTechnologySections(rows.Select(row => new TechTreeTechnologySectionConfig(row)));
}
