/*
 * Guards the format of the save: what is written must come back, and older texts must still load.
 * Filler builds a record with striking values by reflection, Json writes and reads it, and Dump
 * turns both objects into text with one line per value, so a failed comparison shows the path of
 * the lost field. As both walk over the fields found by FieldsOf, a newly added field is covered
 * without a change here. Further tests load a handwritten older save and check the order of the
 * inventory.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Json.Serialization;

namespace Vitrail.Game.Tests;

public class UserDataTests
{
    [Fact]
    public void Every_field_of_every_record_survives_the_save()
    {
        var user = (UserData)new Filler().Fill(typeof(UserData));

        var text = Json.Write(user);
        var loaded = Json.Read<UserData>(text)!;

        // A field that Json skips without being marked as ignored comes back with its starting
        // value, and its line differs here. The comparison of texts alone would miss it, since it
        // would be absent from both.
        Assert.Equal(Dump(user), Dump(loaded));
        Assert.Equal(text, Json.Write(loaded));
    }

    [Fact]
    public void A_new_hero_survives_the_save()
    {
        // Covers what the filled record can't: nulls, empty collections and starting values.
        var user = new UserData();
        user.AddNewChar(new() { worldMapData = new() });
        user.GetCurrentCharacter()!.inventoryData.AddEquipment(new(EquipmentType.Ring, Rarity.Rare, 2));

        Assert.Equal(Dump(user), Dump(Json.Copy(user)));
    }

    [Fact]
    public void Older_saves_gain_newer_members_and_lose_dropped_ones()
    {
        var user = Json.Read<UserData>(
            """
            {
              "dropped": { "a": [1, 2] },
              "mainCharacterDatas": [
                {
                  "level": 3.5, "UserDeviceId": "never read", "dropped": null,
                  "soulData": { "logAddSoul": { "CharacterInit": 100 }, "Value": 7 },
                  "staminaData": { "staminaKeyData": { "maxKey": 60, "MaxKey": 99 } },
                  "newBossModeData": { "progresses": [{ "level": 2, "diffuculty": 1 }] }
                }
              ]
            }
            """
        )!;

        // The text names no current hero, so the only one in the list has to be chosen.
        var hero = user.GetCurrentCharacter()!;
        // The device id stays null because the name in the text begins with a capital: names must
        // match exactly. Group and display name are missing there and take their starting values.
        Assert.Equal((3.5f, 1, "Davoziv", null), (hero.level, hero.groupId, hero.displayName, hero.userDeviceId));
        // The soul count is the sum of the log, 100, and not the stored Value of 7. Likewise
        // maxKey counts and MaxKey is passed over.
        Assert.Equal((100, 60), (hero.GetSoul(), hero.StaminaKeyData.MaxKey));
        // The saved name of the difficulty is misspelt, and existing saves rely on that spelling.
        // Its number 1 loads as Hard.
        Assert.Equal(2, hero.newBossModeData.GetProgress(2, Difficulty.Hard)?.level);
        Assert.Equal((5, "A_1", 100f), (user.dataVersion, user.packConfigVersion, hero.newBloodTowerData.healthPercent));
        Assert.Empty(hero.iaaData.logIaas);
    }

    [Fact]
    public void Walks_over_the_inventory_keep_the_order_of_arrival()
    {
        var inventory = new InventoryData();
        for (var visualId = 1; visualId <= 4; visualId++)
            inventory.AddEquipment(new(EquipmentType.Weapon, Rarity.Common, visualId));
        // The pieces got the ids 1 to 4 on arrival. Taking out 2 leaves a gap, and the next piece
        // gets 5, not the free id. A plain Dictionary would reuse the freed slot and walk 1, 5, 3,
        // 4.
        inventory.RemoveEquipment(inventory.GetEquipment(new(2))!);
        inventory.AddEquipment(new(EquipmentType.Weapon, Rarity.Common, 5));

        Assert.Equal([1, 3, 4, 5], Json.Copy(inventory).GetAllEquipmentCollectDatas().Select(piece => piece.CollectId));
    }

    /// <summary>All fields, including private and unsaved ones.</summary>
    private static string Dump(object record)
    {
        var text = new StringBuilder();
        Add(record, "");
        return text.ToString();

        void Add(object? value, string path)
        {
            // The order of the cases matters. A string is also a sequence, and a dictionary is
            // also enumerable, so each must be caught before the more general case. An empty
            // collection adds no line, while null adds one. Nothing stops a cycle, so records must
            // not refer back to their owners.
            switch (value)
            {
                case null or string or DateTime or Enum:
                case not null when value.GetType().IsPrimitive:
                    text.AppendLine($"{path} = {value ?? "null"}");
                    break;
                case IDictionary map:
                    foreach (DictionaryEntry entry in map)
                        Add(entry.Value, $"{path}[{entry.Key}]");
                    break;
                case IEnumerable list:
                    foreach (var (index, item) in list.Cast<object?>().Index())
                        Add(item, $"{path}[{index}]");
                    break;
                default:
                    foreach (var field in FieldsOf(value!.GetType()))
                        Add(field.GetValue(value), $"{path}.{field.Name}");
                    break;
            }
        }
    }

    /// <summary>Without those that say that they aren't saved.</summary>
    private static IEnumerable<FieldInfo> FieldsOf(Type? type) =>
        type == null
            ? []
            : type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.IsDefined(typeof(JsonIgnoreAttribute)))
                .Concat(FieldsOf(type.BaseType));

    /// <summary>Makes records in which no field has the value that it starts with.</summary>
    private sealed class Filler
    {
        /// <summary>
        /// Grows with each call of Fill, so numbers and texts differ from one another and two
        /// swapped fields are noticed too. Starting at 1000 keeps clear of usual starting values,
        /// but a byte field would make Convert.ChangeType throw.
        /// </summary>
        private int next = 1000;

        public object Fill(Type type)
        {
            // A nullable field is filled as its underlying type, so it never stays null.
            type = Nullable.GetUnderlyingType(type) ?? type;
            next++;
            if (type == typeof(string))
                return $"text {next}";
            if (type == typeof(bool))
                return true;
            if (type == typeof(DateTime))
                return new DateTime(2024, 3, 7, 1, 2, 3, DateTimeKind.Utc);
            // Takes the last value, as the first is usually the one that a field starts with.
            if (type.IsEnum)
                return Enum.GetValues(type).GetValue(Enum.GetValues(type).Length - 1)!;
            if (type.IsPrimitive)
                return Convert.ChangeType(next, type);
            if (type.IsArray)
                return FillArray(type.GetElementType()!);

            // A single public constructor with parameters marks a positional record. It is created
            // without running the constructor, and its fields are set below. Other types are
            // constructed normally, with a private constructor if need be.
            var isPositional = type.GetConstructors() is [var only] && only.GetParameters().Length > 0;
            var record = isPositional ? RuntimeHelpers.GetUninitializedObject(type) : Activator.CreateInstance(type, nonPublic: true)!;
            // Collections get one filled entry instead of having their inner fields set.
            // Dictionaries need string keys, because the key is always a text. For plain records
            // the filter holds back only fields of the record's very own type, so a ring through a
            // list or a second type would never end.
            if (record is IDictionary map)
                map.Add($"key {next}", Fill(type.GetGenericArguments()[1]));
            else if (record is IList list)
                list.Add(Fill(type.GetGenericArguments()[0]));
            else
                // A record within one of its own kind would go on for ever.
                foreach (var field in FieldsOf(type).Where(field => field.FieldType != type))
                    field.SetValue(record, Fill(field.FieldType));
            return record;
        }

        private Array FillArray(Type element)
        {
            // Two elements with different values reveal a changed order as well as a loss.
            var array = Array.CreateInstance(element, 2);
            for (var i = 0; i < array.Length; i++)
                array.SetValue(Fill(element), i);
            return array;
        }
    }
}
