/*
 * Turns template markup into drafts by recursion. FromNode makes one node, FromFile opens the
 * template that a node uses or a template is based on, and FromTemplate fills in its parameters
 * and builds its root. They rely on Merge, which adds an element's components, settings and
 * children to a draft and returns to FromNode for ordinary children. Merge appends settings, so
 * the order of its calls decides which value wins. A node that cannot be built is reported and
 * replaced by a broken one, and reading goes on.
 */
using System.Globalization;

namespace Tessary.Platform.Templates;

/// <summary>
/// Reads the XML of a template into a tree of <see cref="Draft"/>s, one for each node. The tree includes the other templates that
/// this one is based on or uses.
/// </summary>
internal sealed class Drafter(AssetLibrary library)
{
    /// <summary>
    /// Paths of the templates being read further up the call chain. A path leaves the set when its
    /// template is done, so a template can be used twice side by side, but not inside itself.
    /// </summary>
    private readonly HashSet<string> open = [];
    /// <summary>
    /// FromNode calls in progress. Together with the open templates it limits the recursion, which
    /// could otherwise overflow the stack.
    /// </summary>
    private int levels;

    /// <summary>
    /// Makes the tree for a &lt;Template&gt; element. The template's parameters get their values from the attributes of
    /// <paramref name="user"/>, the element that uses the template.
    /// </summary>
    public Draft FromTemplate(Markup template, Markup? user, out string[] parameterNames)
    {
        var parameters = new Dictionary<string, string>();
        foreach (var parameter in template.Children.Where(child => child.Name == "Param"))
        {
            var name = parameter["name"] ?? "";
            // The user's attribute wins over the default in "value". With neither, the parameter
            // is empty, and Fill then drops an attribute such as size="$(size)", so a size from a
            // style or base template stays in force.
            parameters[name] = user?[name] ?? parameter["value"] ?? "";
        }

        parameterNames = [.. parameters.Keys];
        template = template.Fill(parameters);
        var body = template.Children.Where(child => child.Name != "Param").ToList();
        var roots = body.FindAll(child => child.Name != "Set");
        if (roots.Count > 1 || (roots.Count == 0 && template["based-on"] is null))
            return Broken(template.Place, "a template has exactly one root node");

        Draft draft;
        if (template["based-on"] is { } basePath)
        {
            draft = FromFile(basePath, template, out var baseParameters);
            // The template's own attributes act as a change to the base's root. Those that the
            // base declares as parameters were already used up as values, and the children are
            // left out because they are merged separately below.
            Merge(draft, template.Without(["based-on", "slot", "order", .. baseParameters]) with { Name = "Set", Children = [] });
            roots.ForEach(root => Merge(draft, root));
        }
        else
        {
            draft = FromNode(roots[0]);
        }

        // Changes come after the root, because their targets are looked up among the nodes that
        // exist by then.
        foreach (var change in body.Except(roots))
            Change(draft, change);
        // Until here, children of the root go to the slot inherited from a base, if there is one.
        // An unknown name leaves Slot null, so later children are added to the root itself.
        if (template["slot"] is { } slot && (draft.Slot = draft.Named(slot).FirstOrDefault()) is null)
            template.Place.Report($"slot=\"{slot}\": there is no node of that name");
        return draft;
    }

    public Draft FromNode(Markup element)
    {
        // Counts the levels of all files together, because one template can contain another.
        if (levels + open.Count > Markup.MostLevels)
            return Broken(element.Place, $"it is nested more than {Markup.MostLevels} levels deep");
        levels++;
        string[] parameters = [];
        var draft = element.Name == "Use" ? FromFile(element["template"] ?? "", element, out parameters) : new Draft(library);
        // Merged after the template's content, so that the attributes of the using element
        // override it. Attributes that served as parameters are not settings of the node and are
        // left out.
        Merge(draft, element.Name == "Use" ? element.Without(["template", .. parameters]) : element);
        levels--;
        return draft;
    }

    /// <summary>
    /// Makes a tree of nodes from each template in a folder. The trees are sorted by the <c>order</c> of their templates, and
    /// then by path. If the library and its fallback have a template with the same path, the library's template is used.
    /// </summary>
    private IEnumerable<Draft> AllIn(string folder, Markup user)
    {
        var files = new Dictionary<string, Markup>();
        // Goes from the library to its fallbacks. TryAdd keeps the first template found for a
        // path, which gives the library precedence.
        for (var source = library; source is not null; source = source.Fallback)
        {
            foreach (var path in Template.List(source, folder.ToLowerInvariant()))
            {
                if (Markup.Read(source, Template.FileOf(path)) is { } template)
                    files.TryAdd(path, template);
            }
        }

        return files.OrderBy(file => Order(file.Value)).ThenBy(file => file.Key, StringComparer.Ordinal)
            .Select(file =>
            {
                // The other attributes of the UseAll element serve only as parameter values; they
                // are not merged into the nodes.
                var draft = FromFile(file.Key, user.Without("folder"), out _);
                // A root without a name gets the last part of its path, so "menus/main" becomes
                // "main".
                if (draft.Name == "")
                    draft.Name = file.Key[(file.Key.LastIndexOf('/') + 1)..];
                return draft;
            });
    }

    /// <summary>
    /// A template without an order counts as 0, so negative numbers sort before it. The text is
    /// read before parameters are filled in.
    /// </summary>
    private static int Order(Markup template)
    {
        if (int.TryParse(template["order"] ?? "0", CultureInfo.InvariantCulture, out var order))
            return order;
        template.Place.Report($"order=\"{template["order"]}\" is no whole number");
        return 0;
    }

    private Draft FromFile(string path, Markup user, out string[] parameters)
    {
        // This list stands if no template can be read. The caller then leaves out all attributes
        // but the name, so the broken node can still be found by name.
        parameters = [.. user.Attributes.Select(attribute => attribute.Name).Where(name => name != "name")];
        // Returns before the try block, so that a template that contains itself does not remove
        // the entry of the outer call that is still reading it.
        if (open.Count > Markup.MostLevels || !open.Add(path))
            return Broken(user.Place, $"the template \"{path}\" contains itself, or too many others");
        try
        {
            for (var source = library; source is not null; source = source.Fallback)
            {
                if (Markup.Read(source, Template.FileOf(path)) is { } template)
                    return FromTemplate(template, user, out parameters);
            }

            return Broken(user.Place, $"there is no template \"{path}\"");
        }
        finally
        {
            open.Remove(path);
        }
    }

    private void Merge(Draft draft, Markup element)
    {
        // Any other element name is a component class. If it is unknown, attributes meant for it
        // would have no owner, so only those of the node itself are kept; "style" and "with" go
        // too.
        if (element.Name is not ("Node" or "Use" or "Set" or "Scene") && !AddComponent(draft, element.Name, element.Place))
        {
            draft.Add(typeof(BrokenTemplate), element.Place);
            element = element with { Attributes = [.. element.Attributes.Where(NodeValues.Takes)] };
        }

        // Settings from styles come first, so that the element's own attributes override them.
        var styled = StyleSheet.Of(library).Settings(element["style"] ?? "", element.Place);
        foreach (var setting in styled.Concat(element.Without("style").Settings))
        {
            if (setting.Name == "name")
            {
                draft.Name = setting.Text;
                draft.NamedIn = setting.Place.File;
            }
            else if (setting.Name == "with")
                Array.ForEach(setting.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries), name => AddComponent(
                    draft, name, setting.Place));
            else if (setting.Owner is not { } owner || Has(draft, owner) || AddComponent(draft, owner, setting.Place))
                draft.Settings.Add(setting);
        }

        foreach (var child in element.Items)
        {
            // Applied at once, so it reaches only nodes added before it.
            if (child.Name == "Set")
                Change(draft, child);
            else if (child.Name == "UseAll")
                Array.ForEach([.. AllIn(child["folder"] ?? "", child)], (draft.Slot ?? draft).Add);
            else
                (draft.Slot ?? draft).Add(FromNode(child));
        }
    }

    private void Change(Draft scope, Markup change)
    {
        var target = change["target"] ?? "";
        // Named searches level by level and tries the scope itself last, so the nearest descendant
        // of that name is changed. An empty target is reported like an unknown one.
        if (target != "" && scope.Named(target).FirstOrDefault() is { } draft)
            Merge(draft, change.Without("target"));
        else
            change.Place.Report($"target=\"{target}\": there is no node of that name");
    }

    private static bool Has(Draft draft, string component) =>
        draft.Components.Exists(existing => Member.IsNamed(existing.Type, component));

    /// <summary>
    /// Turns a failed lookup into a report and false, so that one wrong name does not stop the
    /// whole template. It is also true if the node already had the component.
    /// </summary>
    private static bool AddComponent(Draft draft, string name, Place place)
    {
        try
        {
            draft.Add(TypeNames.Find(name, typeof(Component)), place);
            return true;
        }
        catch (Exception exception)
        {
            new Setting("component", name, place).Report(exception);
            return false;
        }
    }

    private Draft Broken(Place place, string problem)
    {
        place.Report(problem);
        var draft = new Draft(library);
        draft.Add(typeof(BrokenTemplate), place);
        return draft;
    }
}
