CREATE TABLE accounts (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    market TEXT NOT NULL,
    name TEXT COLLATE NOCASE,
    password TEXT,
    identity BLOB,
    email TEXT COLLATE NOCASE,
    is_guest INTEGER NOT NULL,
    is_named INTEGER NOT NULL DEFAULT 0,
    digest INTEGER AS (digest(id, market, name, password, identity, email, is_guest, is_named)) STORED,
    UNIQUE (market, name), UNIQUE (market, identity), UNIQUE (market, email));
CREATE TABLE market_sessions (
    id INTEGER PRIMARY KEY,
    token BLOB NOT NULL UNIQUE,
    account_id INTEGER NOT NULL REFERENCES accounts,
    digest INTEGER AS (digest(id, token, account_id)) STORED);
CREATE TABLE game_sessions (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    sid BLOB NOT NULL UNIQUE,
    csrf BLOB NOT NULL,
    passcode BLOB NOT NULL UNIQUE,
    account_id INTEGER NOT NULL REFERENCES accounts,
    world TEXT NOT NULL,
    digest INTEGER AS (digest(id, sid, csrf, passcode, account_id, world)) STORED);
CREATE TABLE answers (
    session_id INTEGER NOT NULL REFERENCES game_sessions ON DELETE CASCADE,
    request_id INTEGER NOT NULL,
    method TEXT NOT NULL,
    responses BLOB NOT NULL,
    concerns_city INTEGER NOT NULL,
    digest INTEGER AS (digest(session_id, request_id, method, responses, concerns_city)) STORED,
    PRIMARY KEY (session_id, request_id));
CREATE TABLE cities (
    player_id INTEGER NOT NULL,
    world TEXT NOT NULL,
    state BLOB NOT NULL,
    digest INTEGER AS (digest(player_id, world, state)) STORED,
    PRIMARY KEY (player_id, world));
CREATE TABLE documents (
    world TEXT NOT NULL,
    kind TEXT NOT NULL,
    id INTEGER NOT NULL,
    content BLOB NOT NULL,
    digest INTEGER AS (digest(world, kind, id, content)) STORED,
    PRIMARY KEY (world, kind, id));
CREATE TABLE origin (
    seed INTEGER NOT NULL, founded INTEGER NOT NULL, event TEXT, digest INTEGER AS (digest(seed, founded, event)) STORED);
CREATE TABLE news (
    session_id INTEGER NOT NULL REFERENCES game_sessions ON DELETE CASCADE,
    responses BLOB NOT NULL,
    digest INTEGER AS (digest(session_id, responses)) STORED);
CREATE TABLE present (
    world INTEGER NOT NULL, computer INTEGER NOT NULL, digest INTEGER AS (digest(world, computer)) STORED);
CREATE INDEX news_of_session ON news (session_id);
INSERT INTO accounts (id, market, name, email, is_guest, is_named) VALUES (1, 'lo', 'Settler1', NULL, 1, 0);
INSERT INTO cities (player_id, world, state) VALUES (1, '1', CAST('{
"BattlesFought":0,
"PowerEnds":{},
"Orders":[],
"WonderPhases":{},
"FavouriteWonders":[],
"WonderHelp":0,
"ManaFromSpells":0,
"WonderHelpDay":0,
"WondersHelped":[],
"Race":"humans",
"Buildings":[{"Id":1,"BlueprintId":"H_Humans_Townhall_2","X":18,"Y":2,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":2,"BlueprintId":"Z_Humans_WorkerHut_3","X":25,"Y":2,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":23,"BlueprintId":"R_Humans_Residential_2","X":15,"Y":10,"Activity":2,"Due":946692000,"Option":1,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":24,"BlueprintId":"P_Humans_Workshop_1","X":19,"Y":10,"Activity":2,"Due":946685100,"Option":1,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":25,"BlueprintId":"A_Humans_Statue_1","X":25,"Y":8,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":26,"BlueprintId":"S_Humans_Trail","X":15,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":27,"BlueprintId":"S_Humans_Trail","X":16,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":28,"BlueprintId":"S_Humans_Trail","X":17,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":29,"BlueprintId":"S_Humans_Trail","X":18,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":30,"BlueprintId":"S_Humans_Trail","X":19,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":31,"BlueprintId":"S_Humans_Trail","X":20,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":32,"BlueprintId":"S_Humans_Trail","X":21,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":33,"BlueprintId":"S_Humans_Trail","X":22,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":34,"BlueprintId":"S_Humans_Trail","X":23,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":35,"BlueprintId":"S_Humans_Trail","X":24,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":36,"BlueprintId":"S_Humans_Trail","X":25,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":37,"BlueprintId":"S_Humans_Trail","X":26,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":38,"BlueprintId":"S_Humans_Trail","X":27,"Y":9,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":39,"BlueprintId":"S_Humans_Trail","X":24,"Y":2,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":40,"BlueprintId":"S_Humans_Trail","X":24,"Y":3,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":41,"BlueprintId":"S_Humans_Trail","X":24,"Y":4,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":42,"BlueprintId":"S_Humans_Trail","X":24,"Y":5,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":43,"BlueprintId":"S_Humans_Trail","X":24,"Y":6,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":44,"BlueprintId":"S_Humans_Trail","X":24,"Y":7,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":45,"BlueprintId":"S_Humans_Trail","X":24,"Y":8,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":46,"BlueprintId":"S_Humans_Trail","X":24,"Y":10,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":47,"BlueprintId":"S_Humans_Trail","X":24,"Y":11,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":48,"BlueprintId":"S_Humans_Trail","X":24,"Y":12,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false},{"Id":49,"BlueprintId":"Y_Humans_Trader_1","X":21,"Y":10,"Activity":0,"Due":0,"Option":0,"Growth":0,"Company":0,"IsUnpacked":false}],
"Absent":[],
"LastBuildingId":49,
"Land":[{"X":15,"Y":0},{"X":15,"Y":5},{"X":15,"Y":10},{"X":20,"Y":0},{"X":20,"Y":5},{"X":20,"Y":10},{"X":25,"Y":0},{"X":25,"Y":5},{"X":25,"Y":10}],
"Expansions":{},
"Draws":6,
"TreasureHunt":{"Occasion":0,"Chests":0,"NextChest":0,"HasIncident":true,"NextIncident":0},
"Occasions":{"4":false},
"HeardOfOccasionAt":946684800,
"OccasionsEnded":[],
"IntroductionsThatDay":1,
"ChallengeOccasion":4,
"EventPlay":{"Occasion":0,"Payback":0,"LastPayback":0,"PrizesWon":0,"IsSettled":false,"HasRoyalPass":false,"GrandPrizesClaimed":0,"RoyalPrizesClaimed":0,"Offer":[],"LastDay":0,"Exchanges":0},
"MergeBoard":{"Pieces":{},"Orders":[],"Completed":0},
"SeasonPlay":{"Occasion":0,"HasPass":false,"Claimed":{},"Day":-1,"HasOpenedDailyChest":false,"Week":-1,"Queue":[],"WeeklyCollected":0,"BlessingsEarned":0},
"ShuffleBoard":{"Packages":[],"CanShuffle":false,"Shuffles":0,"IsDouble":false,"Bonus":1},
"TileBoard":{"First":0,"Columns":[],"Last":-1},
"Adventure":0,
"AdventureOfQuests":0,
"AdventureFellowship":0,
"AdventurePlace":"",
"NextApproach":946684860,
"UnseenRequests":0,
"LastShareDay":0,
"Inventory":[{"Id":1,"Type":"item","SubType":"INS_TR_AMT_1","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":2,"Type":"item","SubType":"INS_TR_AMT_2","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":3,"Type":"item","SubType":"INS_TR_AMT_3","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":4,"Type":"item","SubType":"INS_RF_CN_1","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":5,"Type":"item","SubType":"INS_RF_CN_2","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":6,"Type":"item","SubType":"INS_RF_SPL_1","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":7,"Type":"item","SubType":"INS_RF_SPL_2","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":8,"Type":"item","SubType":"INS_KP_AW_1","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":9,"Type":"item","SubType":"INS_UNIT_LM_1","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":10,"Type":"item","SubType":"INS_UNIT_LR_1","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":11,"Type":"item","SubType":"INS_REV_SQD_1","Amount":1,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":12,"Type":"city_entity","SubType":"A_Humans_Statue_1","Amount":2,"Chapter":0,"Stage":0,"ChangedAt":946684800},{"Id":13,"Type":"city_entity","SubType":"S_Humans_Cobbled","Amount":12,"Chapter":0,"Stage":0,"ChangedAt":946684800}],
"LastInventoryItemId":13,
"InventorySeen":0,
"Workbench":{"Offer":[],"Collected":[],"RefreshDue":0,"Active":0,"ActiveDue":0},
"Enchantments":[],
"Quests":[{"Id":100001,"Of":"Story","PlanId":10,"Chapter":1,"OpensAt":0,"Counts":[0],"Seen":-1},{"Id":100002,"Of":"Story","PlanId":20,"Chapter":1,"OpensAt":0,"Counts":[0],"Seen":-1}],
"QuestsBegun":2,
"StoryTold":[],
"FirstChapter":1,
"LastErrand":0,
"QuestsFinished":0,
"EventProgress":{"Occasion":0,"Finished":0,"Collected":0,"Gifts":0},
"GreatGoalsReached":0,
"Invested":{"root":0,"main_hall_s":1,"workshop_s":2,"wealth_s_1":3,"good_bonus_1":5,"barracks_s":5,"expansion_1":5,"builders_1":6,"scouting_1":6,"trader_s":8,"goods_1":9,"wealth_s_2":9,"expansion_2":9,"street_1":10,"residence_1":10,"workshop_1":10,"squad_1":10,"main_hall_1":11,"portrait_1":11,"expansion_3":12,"manufactories_1":12},
"Researched":["root","main_hall_s","workshop_s","wealth_s_1","good_bonus_1","barracks_s","expansion_1","builders_1","scouting_1","trader_s","goods_1","wealth_s_2","expansion_2","street_1","residence_1","workshop_1","squad_1","main_hall_1","portrait_1","expansion_3","manufactories_1"],
"OpenGates":[],
"EarlierProvinces":2,
"KnowledgeDue":946688400,
"Stock":{"Amounts":{"money":80090,"supplies":8029,"premium":500,"knowledge_points":6,"marble":90,"relic_marble":1,"steel":100,"planks":100,"researchtree_diplomas":2,"medals":0}},
"PackagesBought":{},
"BoostedGoods":["marble","scrolls","gems"],
"ManaDay":10957,
"Allowances":[],
"Portraits":[],
"PrizesOwed":[],
"IsEntered":false,
"LastGiftDay":10957,
"GiftsCollected":0,
"Receipts":[],
"ReceiptsIssued":0,
"Sales":[],
"Bargains":{},
"InterstitialsAnswered":[],
"Videos":{},
"AdmiredUntil":{},
"HelpedHall":0,
"HelpChests":0,
"HelpedBuilders":0,
"NextHelp":946685400,
"ReadNews":[1564],
"Notices":[{"Id":1,"Type":"guild_joined","Player":1,"Happened":946684800,"IsRead":false,"Name":"The Keepsakes","Building":0,"Points":0,"Gave":"","GaveAmount":0,"Got":"","GotAmount":0}],
"LastNotice":1,
"UnseenNotices":1,
"Rank":308,
"Kettle":{"IsWelcomed":false,"BrewedIn":-1,"BeginToldIn":-1,"EndToldIn":-1,"Potions":[],"LastPotion":0,"Levels":{},"Invested":{},"Donations":{},"DonatedIn":-1},
"PastClimbs":[],
"NextTradeTaken":946685160,
"WholesaleVisit":{"Period":0,"Bought":[]},
"Merchants":[],
"IsTutorialPending":false,
"Provinces":[{"Column":0,"Row":-1,"SolvedEncounters":[0],"IsCleared":false}],
"MinesEmptied":{},
"NeighboursSeen":{},
"ProvincesCleared":0,
"TournamentWins":0,
"FirstTournament":0
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'Conversation', 1, CAST('{
"Id":1,
"Subject":"Hello, neighbor!",
"Initiator":1000000,
"Recipients":[1],
"Fellowship":0,
"Letters":[{"Id":1,"Author":1000000,"Text":"Hello! I live just over the hill. It is good to see lights in the valley again. Write to me if you need anything.","Written":946684800}]
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'Conversation', 2, CAST('{
"Id":2,
"Subject":"Welcome to Tessary",
"Initiator":-1,
"Recipients":[1],
"Fellowship":0,
"Letters":[{"Id":2,"Author":-1,"Text":"Welcome, and thank you for building with us! Your neighbors are friendly people: visit them, trade with them, and write to them.","Written":946684800},{"Id":3,"Author":-1,"Text":"We wish you a growing city and good weather.","Written":946684801}]
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'Residents', 0, CAST('{
"Ids":[1]
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'FellowshipBook', 0, CAST('{
"LastFellowship":1001,
"LastRequest":0
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'Fellowship', 1001, CAST('{
"Id":1001,
"Name":"The Keepsakes",
"Description":"We lose nothing.",
"Shape":"guildbanner01",
"ShapeColor":0,
"Symbol":"guildicon01",
"SymbolColor":8,
"Admission":"open",
"Founded":946684800,
"TakesInvitations":true,
"Experience":0,
"Perks":{},
"Trophies":{},
"Requests":[],
"Joined":{"1":946684800},
"Decided":[],
"Members":{"1":3},
"Banner":{"__class__":"GuildBannerVO"}
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'AdventureStand', 1001, CAST('{
"Occasion":5,
"Stage":1,
"Size":0,
"IsStageDone":false,
"Way":"",
"Points":0,
"Paid":{},
"Helpers":[],
"Pit":[],
"Gifts":8,
"Results":{}
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'TournamentStanding', 1001, CAST('{
"Occasion":2,
"Points":{},
"Goblets":{},
"Spent":0,
"Archive":180,
"Results":{},
"Total":0
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'Player', 1, CAST('{
"Id":1,
"Name":"Settler1",
"Race":"humans",
"Portrait":"portraitIdHumans",
"CityName":"Hearthford",
"ProfileText":"",
"Chapter":2,
"Score":57,
"Fellowship":1001,
"HasWonder":false,
"IsGuest":true,
"LastSeen":946684800,
"Site":0
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'ChatRoom', 1001, CAST('{
"LastLine":1,
"Lines":[{"Id":"1001-1","Author":1,"Text":"Is anybody there?","Said":946684800000,"Data":"{}"}],
"Coming":[],
"Seen":{}
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'PostOffice', 0, CAST('{
"Conversations":3,
"Letters":4
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'Conversation', 3, CAST('{
"Id":3,
"Subject":"A letter",
"Initiator":1,
"Recipients":[1000000],
"Fellowship":0,
"Letters":[{"Id":4,"Author":1,"Text":"Keep this one.","Written":946684800}]
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'Mailbox', 1, CAST('{
"IsOpen":true,
"Envelopes":{"1":{"IsRead":false,"Changed":946684800},"2":{"IsRead":false,"Changed":946684802},"3":{"IsRead":true,"Changed":946684803}},
"Unseen":[1,2],
"Reports":{},
"Ignored":[],
"Coming":[{"Conversation":3,"Author":1000000,"Due":946684823}],
"NewestFirst":[{"Key":3,"Value":{"IsRead":true,"Changed":946684803}},{"Key":2,"Value":{"IsRead":false,"Changed":946684802}},{"Key":1,"Value":{"IsRead":false,"Changed":946684800}}]
}' AS BLOB));
INSERT INTO documents (world, kind, id, content) VALUES ('1', 'Bazaar', 0, CAST('{
"LastId":1,
"Offers":{"1":{"Id":1,"Seller":1,"Gives":"marble","GivesAmount":10,"Wants":"steel","WantsAmount":10,"Until":946857600,"TakenAt":946685160,"IsMerchants":false}}
}' AS BLOB));
INSERT INTO origin (seed, founded, event) VALUES (7, 946684800, 'theater_zodiac');
INSERT INTO present (world, computer) VALUES (946684800, 946684800);
PRAGMA user_version = 5;
PRAGMA application_id = 1494626541;
