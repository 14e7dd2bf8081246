/*
 * Identifies quests, and each name doubles as the key by which GetRewardFromFirebase looks up the
 * reward, so renaming a member changes that lookup.
 */
namespace Quenvell.Data;

/// <summary>The values are saved.</summary>
public enum QuestTypeEnum
{
    /// <summary>
    /// In a story step, makes QuestMediator check the step's missions instead.
    /// </summary>
    None = 0,
    quest_halvik_vantor_six_number = 1,
    quest_equations = 2,
    quest_automate_introduction = 3,
    quest_travel_to_the_atomic_scale = 4,
    quest_healing = 5,
    quest_complete_the_automation = 6,
    quest_the_first_star = 7,
    quest_playable_area = 8,
    quest_upgrade_blackhole = 9,
    quest_create_starburst_region = 10,
    quest_hadron_collider = 11,
    quest_the_first_planet = 12,
    quest_dirizozud = 13,
    quest_research_station = 14,
    quest_primordial_civilization = 15,
    /// <summary>
    /// Makes OnDebugQuestComplete go through every quest.
    /// </summary>
    AllQuestsDebug = 1000000000,
}
