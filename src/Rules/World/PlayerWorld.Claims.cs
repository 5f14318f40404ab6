namespace Quenmara;

public sealed partial class PlayerWorld
{
    /// <summary>Between two collections of a stored resource, and of victory points.</summary>
    public const uint MinTimeToCollectInSeconds = 300;

    /// <summary>Some built generator has something ready, and there is room for it.</summary>
    public bool IsAnyResourceToClaim(DateTime now)
    {
        foreach (var generator in generators)
        {
            bool hasRoom = !generator.IsStoraged() || !storages[(int)generator.resourceType].IsFull();
            if (generator.level > 0 && hasRoom && IsResourceReady(now, generator.resourceType)) return true;
        }
        return false;
    }

    /// <summary>The generator, which is up to date, has something to collect.</summary>
    public bool IsResourceReady(DateTime now, ResourceType resourceType)
    {
        var generator = generators[(int)resourceType];
        return resourceType switch
        {
            ResourceType.Energy => generator.currentCapacity >= Generator.EnergyMaxCapacityInUnits,
            ResourceType.Gem => generator.currentCapacity >= Generator.GemMaxCapacityInUnits,
            _ => generator.currentCapacity > 0 && (IsCollectingTaught || now >= generator.lastCollect.AddSeconds(MinTimeToCollectInSeconds)),
        };
    }

    /// <summary>Who hurries through the tutorial shouldn't have to wait for his first wood: the advisor asks for it now.</summary>
    bool IsCollectingTaught => player.currentAdvice == AdvisorManager.Advice.CollectWood;

    /// <summary>
    /// Tells whether there was something to collect, and room for it: the amount that went into the storage,
    /// or the level of the gem.
    /// </summary>
    public bool ClaimResource(DateTime now, ResourceType resourceType, out uint collected)
    {
        collected = 0;
        bool isStoraged = (int)resourceType < StoragedCount;
        if (!IsResourceReady(now, resourceType) || isStoraged && storages[(int)resourceType].IsFull()) return false;

        collected = CollectResource(now, resourceType);
        if (isStoraged)
        {
            player.rules.questManager.OnCollectStoragedResource(now, resourceType);
            player.rules.OnResourcesChanged();
        }
        else if (resourceType == ResourceType.Energy) player.rules.questManager.OnCollectEnergy(now);
        else player.rules.questManager.OnCollectGem(now);
        return true;
    }

    /// <summary>The generator of victory points, which is up to date, has something to collect.</summary>
    public bool IsVpReady(DateTime now) =>
        vpGenerator.currentCapacity > 0 && now >= vpGenerator.lastCollect.AddSeconds(MinTimeToCollectInSeconds);

    /// <summary>Tells whether there was something to collect.</summary>
    public bool ClaimVp(DateTime now, out uint collected)
    {
        collected = 0;
        if (!IsVpReady(now)) return false;
        player.rules.questManager.OnCollectVp(now);
        collected = CollectPassiveVp(now, 1, false);
        return true;
    }
}
