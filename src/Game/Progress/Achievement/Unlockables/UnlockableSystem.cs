/*
 * Keeps metrics, properties and entities by id and moves reported values through them. A report
 * names a metric; the metric lists property ids, the matcher filters those by cookies, and each
 * remaining property gets the value added if its rule allows it. Reports never unlock anything
 * themselves: UnlockReached has to be called afterwards to test the entities. Definitions refer to
 * each other by id only, and those ids are looked up on use, so they may be defined in any order.
 */
namespace Vitrail.Progress.Unlockables;

/// <summary>Routes reported values to the properties that listen to their metric, and unlocks the entities that are due.</summary>
public sealed class UnlockableSystem(Action<string> logger)
{
    /// <summary>
    /// Ordered, so that UnlockReached returns entities in the order of their definition.
    /// </summary>
    private readonly OrderedDictionary<int, Entity> entities = [];
    private readonly OrderedDictionary<int, SyncedValueProperty> properties = [];
    private readonly Dictionary<int, Metric> metrics = [];

    /// <summary>
    /// Used for each search that brings no matcher of its own; the default wants the same cookies
    /// in the same order.
    /// </summary>
    public CookiesMatcher CookiesMatcher { get; set; } = new DefaultCookiesMatcher();
    public IReadOnlyDictionary<int, Entity> Entities => entities;
    public IReadOnlyDictionary<int, SyncedValueProperty> Properties => properties;

    /// <summary>
    /// Defining an id again replaces the earlier definition; the same holds for properties and
    /// entities.
    /// </summary>
    public Metric DefineMetric(int id, int[] propertyIds, string[] tags) => metrics[id] = new(id, propertyIds, tags);

    public SyncedValueProperty DefineSyncedValueProperty(
        int id,
        SyncedValueProperty.Value value,
        ActivationRule rule,
        int activationValue,
        int initialValue,
        string[] tags,
        Cookie[] cookies
    ) => properties[id] = new(id, value, rule, activationValue, initialValue, tags, cookies);

    public Entity DefineEntity(int id, int[] propertyIds, bool unlocked) => entities[id] = new(id, propertyIds, unlocked);

    public Entity GetEntityById(int id) => entities.GetValueOrDefault(id) ?? throw new EntityNotFoundException(id);

    public SyncedValueProperty GetPropertyById(int id) => properties.GetValueOrDefault(id) ?? throw new PropertyNotFoundException(id);

    public Metric GetMetricById(int id) => metrics.GetValueOrDefault(id) ?? throw new MetricNotFoundException(id);

    public int GetPropertyValue(int id) => GetPropertyById(id).GetValue();

    /// <summary>
    /// Writes the value directly, without asking the activation rule; AddPropertyValue does ask it.
    /// </summary>
    public void SetPropertyValue(int id, int value) => GetPropertyById(id).SetValue(value);

    /// <summary>The properties that a report would reach.</summary>
    /// <param name="matcher">By default the engine's own.</param>
    public List<SyncedValueProperty> FindPropertiesByMetricId(int metricId, Cookie[] cookies, CookiesMatcher? matcher = null)
    {
        var reached = new List<SyncedValueProperty>();
        foreach (var id in GetMetricById(metricId).Properties)
        {
            // A listed id without a property is logged and skipped, so the other listeners still
            // get the report. An unknown metric throws instead.
            if (!properties.TryGetValue(id, out var property))
                logger($"No property found for metric id '{metricId}' cookies '{string.Join(", ", cookies)}'");
            else if ((matcher ?? CookiesMatcher).Match(id, property.Cookies, metricId, cookies))
                reached.Add(property);
        }
        return reached;
    }

    /// <summary>
    /// The value is an amount to add, not a new total.
    /// </summary>
    public void UpdateMetric(int metricId, int value, Cookie[] cookies) => AddToAll(FindPropertiesByMetricId(metricId, cookies), value);

    /// <summary>
    /// The preferred ids only narrow the match: a preferred property that doesn't listen to the
    /// metric gets nothing.
    /// </summary>
    public void UpdateMetricWithPreferedProperties(int metricId, int value, Cookie[] cookies, int[] preferredIds) =>
        AddToAll(FindPropertiesByMetricId(metricId, cookies).FindAll(property => preferredIds.Contains(property.Id)), value);

    public void AddPropertyValue(int propertyId, int value) => Add(GetPropertyById(propertyId), value);

    /// <summary>Changes nothing when an id is unknown.</summary>
    public void AddPropertiesValue(int[] propertyIds, int value) => AddToAll([.. propertyIds.Select(GetPropertyById)], value);

    /// <summary>Resets and returns the properties that have one of the tags.</summary>
    public List<SyncedValueProperty> ResetProperties(string[] tags)
    {
        var tagged = properties.Values.Where(property => property.Tags.Any(tags.Contains)).ToList();
        tagged.ForEach(property => property.Reset());
        return tagged;
    }

    /// <summary>Unlocks the entities whose properties are all active, and returns those that were locked.</summary>
    public Entity[] UnlockReached() => [.. entities.Values.Where(TryUnlock)];

    /// <summary>
    /// Serves as the filter of UnlockReached and changes the entity as it passes, so an entity is
    /// returned once, by the call that unlocks it. An entity without properties unlocks on the
    /// first call.
    /// </summary>
    private bool TryUnlock(Entity entity)
    {
        if (entity.IsUnlocked)
            return false;
        foreach (var id in entity.Properties)
            if (!GetPropertyById(id).IsActive)
                return false;
        // Nothing here sets this back, so the entity stays unlocked even if a property is reset
        // later.
        entity.IsUnlocked = true;
        return true;
    }

    private static void AddToAll(List<SyncedValueProperty> properties, int value)
    {
        foreach (var property in properties)
            Add(property, value);
    }

    /// <summary>
    /// Asks the rule about the total before writing. With a rising rule and a current value of 3,
    /// adding 2 stores 5, while adding -1 would give 2 and throws with the stored value untouched.
    /// </summary>
    private static void Add(SyncedValueProperty property, int value)
    {
        var current = property.GetValue();
        if (!property.ActivationRule.IsNewValueAllowed(current, current + value))
            throw new NotAllowedNewValueException(property.Id, current, current + value);
        property.SetValue(current + value);
    }
}
